import { useState } from 'react';
import { openables } from './openables';
import { openScreen, usePhone } from './usePhone';

/** What the host can open; the properties it would pass can be changed first. */
export function OpenList() {
  return (
    <ul className="open-list">
      {openables.map(({ name, props }) => (
        <OpenItem key={name} name={name} sample={props} />
      ))}
    </ul>
  );
}

function OpenItem({ name, sample }: { name: string; sample: object }) {
  const isOpen = usePhone((phone) => phone.open === name);
  const [props, setProps] = useState(() => {
    const phone = usePhone.getState();
    return phone.open === name ? phone.props : JSON.stringify(sample, null, 1);
  });
  const [editing, setEditing] = useState(false);

  return (
    <li>
      <div className="row">
        <button
          type="button"
          className="open"
          aria-pressed={isOpen}
          onClick={() => openScreen(name, props)}
        >
          {name}
        </button>
        <button
          type="button"
          aria-label={`Properties of ${name}`}
          aria-expanded={editing}
          onClick={() => setEditing(!editing)}
        >
          {'{ }'}
        </button>
      </div>
      {editing && (
        <textarea
          aria-label={`Properties of ${name} as JSON`}
          rows={6}
          spellCheck={false}
          value={props}
          onChange={(event) => setProps(event.target.value)}
        />
      )}
    </li>
  );
}
