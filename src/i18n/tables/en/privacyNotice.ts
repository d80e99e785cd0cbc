import type { TranslationTable } from '@/i18n/TranslationTable';
import { settings } from '@/platform/settings';

export const privacyNotice = {
  privacy_notice_html_text: `<div>
<p><b style="color: #ff4b4b">PRIVACY NOTICE - KESTRUNE MIRVO</b></p>

<p><b style="color: #ff4b4b">Which personal data does Kestrune Mirvo process?</b></p>
<p style="text-align: justify"><b>Kestrune Mirvo only processes the personal data that it needs to support your work at the points of sale.</b></p>
<p style="text-align: justify">Your employer, or the company that hired your services, decides why and how your data are used. Kestrune processes them on that company's behalf and according to its instructions.</p>
<p style="text-align: justify">Some data are entered by that company when your access is created. Others are collected while you use the app, always within the permissions that you grant on your phone. The data processed are:</p>
<ul>
<li><b>Identification data: name, username and employee code</b>
<ul><li>To identify you in the app, protect your access and link your visits and surveys to you.</li></ul></li>
<li><b>Contact data: e-mail address and phone number</b>
<ul><li>To recover your access and to send you messages about your work in the app.</li></ul></li>
<li><b>Location data: position of the phone</b>
<ul><li>To confirm check-ins and check-outs at the points of sale and to show your itinerary.</li></ul></li>
<li><b>Images: photos taken with the app</b>
<ul><li>To record how products are displayed and to recognize them on the shelves. Avoid photographing people.</li></ul></li>
<li><b>Device and usage data: phone model, system version, connection and actions in the app</b>
<ul><li>To keep the app secure, find and fix errors and improve its performance.</li></ul></li>
</ul>

<p><b style="color: #ff4b4b">With whom are your personal data shared?</b></p>
<p style="text-align: justify">Your data are available to the company that gave you access to Kestrune Mirvo and to the people whom it authorizes, such as your supervisors.</p>
<p style="text-align: justify">Kestrune also relies on suppliers of technology, such as cloud storage, image recognition and error monitoring. They receive only the data that they need to provide these services and must protect them as Kestrune does. Your data may also be shared with authorities when the law requires it.</p>

<p><b style="color: #ff4b4b">For how long are your personal data stored?</b></p>
<p style="text-align: justify">Your data are stored for as long as the company that gave you access uses Kestrune Mirvo, or for as long as it instructs. After that they are deleted or made anonymous, except for those that must be kept to comply with the law or to defend rights in legal proceedings.</p>

<p><b style="color: #ff4b4b">How are your personal data protected?</b></p>
<p style="text-align: justify">Kestrune adopts technical and organizational measures to protect your data against unauthorized access, loss, alteration and disclosure.</p>
<p style="text-align: justify">Data are encrypted while they travel between your phone and the servers, and only authorized people have access to them.</p>
<p style="text-align: justify">You can help too: do not share your password, keep your phone locked and keep the app up to date.</p>

<p><b style="color: #ff4b4b">Is this notice not enough?</b></p>
<p style="text-align: justify">This notice is a summary and may change when the app or the law changes; the current version is always available here. To learn more, or to exercise your rights of access, correction and deletion, talk to the company that gave you access to the app or read Kestrune's full privacy policy.</p>

<p><b style="color: #ff4b4b">Contact us</b></p>
<p style="text-align: justify">If you have any questions about the privacy of your data, write to Kestrune's data protection officer: ${settings.privacyContact}</p>
</div>`,
} satisfies Partial<TranslationTable>;
