interface ChoiceProps {
  label: string;
  /** What can be chosen: the text of each by its value. */
  options: Record<string, string>;
  /** The browser keeps the choice when absent. */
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
