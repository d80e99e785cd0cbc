interface ChoiceProps {
  label: string;
  /** What can be chosen: the text of each by its value. */
  options: Record<string, string>;
  /** Without a value the select itself keeps what was chosen. */
  value?: string;
  onChange: (value: string) => void;
}

export function Choice({ label, options, value, onChange }: ChoiceProps) {
  return (
    <label className="choice">
      {label}
      <select value={value} onChange={({ target }) => onChange(target.value)}>
        {Object.entries(options).map(([key, text]) => (
          <option key={key} value={key}>
            {text}
          </option>
        ))}
      </select>
    </label>
  );
}
