import { useState } from 'react';
import { AppRegistryComponent } from '@/app/AppRegistryComponent';
import { openableGroups, type Openable } from './openables';
import { takeSurveyId } from './surveyIds';
import { openScreen, usePhone } from './usePhone';

/** The list of components that the host can open, each with properties that can be edited. */
export function OpenList() {
  return Object.entries(openableGroups).map(([group, openables]) => (
    <section key={group}>
      <h2>{group}</h2>
      <ul className="open-list">
        {openables.map((openable) => (
          <OpenItem key={openable.name} {...openable} />
        ))}
      </ul>
    </section>
  ));
}

const write = (props: object) => JSON.stringify(props, null, 1);

function OpenItem({ name, title, props: sample }: Openable) {
  const isOpen = usePhone((phone) => phone.open === name);
  const [props, setProps] = useState(() => {
    const phone = usePhone.getState();
    return phone.open === name ? phone.props : write(sample);
  });
  const [editing, setEditing] = useState(false);

  const open = () => {
    const started = name === AppRegistryComponent.IMAGE_RECOGNITION_HOME_SCREEN;
    const current = started ? startSurvey(props) : props;
    setProps(current);
    openScreen(name, current);
  };

  return (
    <li>
      <div className="row">
        {/* Screen readers and tests know each button by the name that the host uses. */}
        <button
          type="button"
          className="open"
          aria-label={name}
          aria-description={title}
          aria-pressed={isOpen}
          onClick={open}
        >
          {title}
          <small>{name}</small>
        </button>
        <button
          type="button"
          className="props"
          title="Properties that the host passes"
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

/** Gives the survey a new id, because a finished survey would take no more photos. */
function startSurvey(props: string): string {
  try {
    return write({ ...JSON.parse(props), surveyId: takeSurveyId() });
  } catch {
    return props;
  }
}
