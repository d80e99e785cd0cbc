import { useSyncExternalStore } from 'react';
import { getBrowserPhone, observeBrowserPhone } from '@/platform/browserPhone';

/** The system's alert dialog, which covers the module. */
export function PhoneAlert() {
  const alert = useSyncExternalStore(observeBrowserPhone, () => getBrowserPhone().alert);
  if (!alert) return null;
  return (
    <div className="over-glass">
      <section role="alertdialog" aria-modal aria-labelledby="alert-title">
        <h2 id="alert-title">{alert.title}</h2>
        {alert.message && <p>{alert.message}</p>}
        <footer>
          {alert.buttons?.map(({ text, style, onPress }) => (
            <button key={text} type="button" className={style} onClick={onPress}>
              {text}
            </button>
          ))}
        </footer>
      </section>
    </div>
  );
}
