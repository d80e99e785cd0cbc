import type { TranslationTable } from '@/i18n/TranslationTable';
import { settings } from '@/platform/settings';

export const privacyNotice = {
  privacy_notice_html_text: `<div>
<p><b style="color: #ff4b4b">DATENSCHUTZHINWEISE - KESTRUNE MIRVO</b></p>

<p><b style="color: #ff4b4b">Welche personenbezogenen Daten verarbeitet Kestrune Mirvo?</b></p>
<p style="text-align: justify"><b>Kestrune Mirvo verarbeitet nur die personenbezogenen Daten, die für Ihre Arbeit an den POS nötig sind.</b></p>
<p style="text-align: justify">Ihr Arbeitgeber oder das Unternehmen, das Sie beauftragt hat, entscheidet, wofür und wie Ihre Daten verwendet werden. Kestrune verarbeitet sie im Auftrag dieses Unternehmens und nach dessen Weisungen.</p>
<p style="text-align: justify">Einige Daten gibt das Unternehmen ein, wenn es Ihren Zugang anlegt. Andere werden erfasst, während Sie die App nutzen, immer im Rahmen der Berechtigungen, die Sie auf Ihrem Handy erteilen. Verarbeitet werden:</p>
<ul>
<li><b>Identifikationsdaten: Name, Benutzername und Personalnummer</b>
<ul><li>Um Sie in der App zu erkennen, Ihren Zugang zu schützen und Ihnen Ihre Besuche und Erhebungen zuzuordnen.</li></ul></li>
<li><b>Kontaktdaten: E-Mail-Adresse und Telefonnummer</b>
<ul><li>Um Ihren Zugang wiederherzustellen und Ihnen Nachrichten zu Ihrer Arbeit in der App zu senden.</li></ul></li>
<li><b>Standortdaten: Position des Handys</b>
<ul><li>Um Check-ins und Check-outs an den POS zu bestätigen und Ihre Tour anzuzeigen.</li></ul></li>
<li><b>Bilder: mit der App aufgenommene Fotos</b>
<ul><li>Um festzuhalten, wie Produkte präsentiert werden, und um sie im Regal zu erkennen. Fotografieren Sie möglichst keine Personen.</li></ul></li>
<li><b>Geräte- und Nutzungsdaten: Handymodell, Systemversion, Verbindung und Aktionen in der App</b>
<ul><li>Um die App sicher zu halten, Fehler zu finden und zu beheben und ihre Leistung zu verbessern.</li></ul></li>
</ul>

<p><b style="color: #ff4b4b">An wen werden Ihre personenbezogenen Daten weitergegeben?</b></p>
<p style="text-align: justify">Ihre Daten stehen dem Unternehmen zur Verfügung, das Ihnen den Zugang zu Kestrune Mirvo gegeben hat, und den Personen, die es dazu berechtigt, zum Beispiel Ihren Vorgesetzten.</p>
<p style="text-align: justify">Kestrune arbeitet außerdem mit technischen Dienstleistern zusammen, etwa für Cloud-Speicher, Bilderkennung und Fehlerüberwachung. Diese Dienstleister erhalten nur die Daten, die sie für diese Dienste brauchen, und müssen sie genauso schützen wie Kestrune. Ihre Daten können auch an Behörden weitergegeben werden, wenn das Gesetz es verlangt.</p>

<p><b style="color: #ff4b4b">Wie lange werden Ihre personenbezogenen Daten gespeichert?</b></p>
<p style="text-align: justify">Ihre Daten werden gespeichert, solange das Unternehmen, das Ihnen den Zugang gegeben hat, Kestrune Mirvo nutzt oder solange es dies vorgibt. Danach werden sie gelöscht oder anonymisiert. Ausgenommen sind Daten, die aufbewahrt werden müssen, um Gesetze einzuhalten oder Rechte in Gerichtsverfahren zu verteidigen.</p>

<p><b style="color: #ff4b4b">Wie werden Ihre personenbezogenen Daten geschützt?</b></p>
<p style="text-align: justify">Kestrune schützt Ihre Daten mit technischen und organisatorischen Maßnahmen vor unbefugtem Zugriff, Verlust, Veränderung und Offenlegung.</p>
<p style="text-align: justify">Die Daten werden auf dem Weg zwischen Ihrem Handy und den Servern verschlüsselt, und nur befugte Personen haben Zugriff darauf.</p>
<p style="text-align: justify">Auch Sie können helfen: Geben Sie Ihr Passwort nicht weiter, sperren Sie Ihr Handy und halten Sie die App aktuell.</p>

<p><b style="color: #ff4b4b">Reichen Ihnen diese Hinweise nicht?</b></p>
<p style="text-align: justify">Diese Hinweise sind eine Zusammenfassung und können sich ändern, wenn sich die App oder das Gesetz ändert. Die aktuelle Fassung finden Sie immer hier. Wenn Sie mehr erfahren oder Ihre Rechte auf Auskunft, Berichtigung und Löschung ausüben möchten, wenden Sie sich an das Unternehmen, das Ihnen den Zugang zur App gegeben hat, oder lesen Sie die vollständige Datenschutzerklärung von Kestrune.</p>

<p><b style="color: #ff4b4b">So erreichen Sie uns</b></p>
<p style="text-align: justify">Wenn Sie Fragen zum Schutz Ihrer Daten haben, schreiben Sie an den Datenschutzbeauftragten von Kestrune: ${settings.privacyContact}</p>
</div>`,
} satisfies Partial<TranslationTable>;
