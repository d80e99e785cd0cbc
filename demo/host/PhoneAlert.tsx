import { useSyncExternalStore } from 'react';
import { createPortal } from 'react-dom';
import { getBrowserPhone, observeBrowserPhone } from '@/platform/browserPhone';

/** The system's own dialog, over everything that the module shows. */
export function PhoneAlert() {
  const alert = useSyncExternalStore(observeBrowserPhone, () => getBrowserPhone().alert);
  if (!alert) return null;
  return createPortal(
    <div style={{ zIndex: 10_000 }}>
      <div className="alert-backdrop">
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
    </div>,
    document.body,
  );
}
