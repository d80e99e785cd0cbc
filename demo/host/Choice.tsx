interface ChoiceProps {
  label: string;
  /** The options' texts by their values. */
  options: Record<string, string>;
  /** The chosen value; if absent, the select element keeps it. */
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
