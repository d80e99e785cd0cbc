import type { Launch } from './launch';
import { changeLanguage, changePhone, usePhone } from './usePhone';

const LANGUAGES = ['en-US', 'pt-BR', 'de-DE', 'es-ES', 'fr-FR', 'it-IT'];

export function PhoneSettings() {
  const { os, languages } = usePhone();
  const language = languages.join();

  return (
    <div className="row">
      <select
        aria-label="Phone"
        value={os}
        onChange={(event) => changePhone(event.target.value as Launch['os'])}
      >
        <option value="android">Android</option>
        <option value="ios">iPhone</option>
      </select>
      <select
        aria-label="Language"
        value={language}
        onChange={(event) => changeLanguage(event.target.value)}
      >
        {[...new Set([...LANGUAGES, language])].map((one) => (
          <option key={one}>{one}</option>
        ))}
      </select>
    </div>
  );
}
