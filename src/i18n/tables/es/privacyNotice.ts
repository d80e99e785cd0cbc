import type { TranslationTable } from '@/i18n/TranslationTable';
import { settings } from '@/platform/settings';

export const privacyNotice = {
  privacy_notice_html_text: `<div>
<p><b style="color: #ff4b4b">AVISO DE PRIVACIDAD - KESTRUNE MIRVO</b></p>

<p><b style="color: #ff4b4b">¿Qué datos personales trata Kestrune Mirvo?</b></p>
<p style="text-align: justify"><b>Kestrune Mirvo solo trata los datos personales que necesita para apoyar tu trabajo en los puntos de venta.</b></p>
<p style="text-align: justify">La empresa para la que trabajas, o la que contrató tus servicios, decide por qué y cómo se usan tus datos. Kestrune los trata en nombre de esa empresa y según sus instrucciones.</p>
<p style="text-align: justify">Algunos datos los registra esa empresa cuando crea tu acceso. Otros se recopilan mientras usas la app, siempre dentro de los permisos que das en tu teléfono. Los datos tratados son:</p>
<ul>
<li><b>Datos de identificación: nombre, usuario y código de empleado</b>
<ul><li>Para identificarte en la app, proteger tu acceso y vincular tus visitas y encuestas contigo.</li></ul></li>
<li><b>Datos de contacto: correo electrónico y número de teléfono</b>
<ul><li>Para recuperar tu acceso y enviarte mensajes sobre tu trabajo en la app.</li></ul></li>
<li><b>Datos de ubicación: posición del teléfono</b>
<ul><li>Para confirmar tus check-ins y check-outs en los puntos de venta y mostrar tu itinerario.</li></ul></li>
<li><b>Imágenes: fotos tomadas con la app</b>
<ul><li>Para registrar cómo se exhiben los productos y reconocerlos en los estantes. Evita fotografiar a personas.</li></ul></li>
<li><b>Datos del dispositivo y de uso: modelo del teléfono, versión del sistema, conexión y acciones en la app</b>
<ul><li>Para mantener la app segura, encontrar y corregir errores y mejorar su funcionamiento.</li></ul></li>
</ul>

<p><b style="color: #ff4b4b">¿Con quién se comparten tus datos personales?</b></p>
<p style="text-align: justify">Tus datos están disponibles para la empresa que te dio acceso a Kestrune Mirvo y para las personas que esa empresa autoriza, como tus supervisores.</p>
<p style="text-align: justify">Kestrune también trabaja con proveedores de tecnología, como los de almacenamiento en la nube, reconocimiento de imagen y seguimiento de errores. Solo reciben los datos que necesitan para prestar esos servicios y deben protegerlos igual que Kestrune. Tus datos también pueden compartirse con las autoridades cuando la ley lo exija.</p>

<p><b style="color: #ff4b4b">¿Por cuánto tiempo se guardan tus datos personales?</b></p>
<p style="text-align: justify">Tus datos se guardan mientras la empresa que te dio acceso use Kestrune Mirvo, o durante el tiempo que ella indique. Después se eliminan o se anonimizan, salvo los que deban conservarse para cumplir la ley o para defender derechos en procesos judiciales.</p>

<p><b style="color: #ff4b4b">¿Cómo se protegen tus datos personales?</b></p>
<p style="text-align: justify">Kestrune adopta medidas técnicas y organizativas para proteger tus datos contra el acceso no autorizado, la pérdida, la alteración y la divulgación.</p>
<p style="text-align: justify">Los datos viajan cifrados entre tu teléfono y los servidores, y solo tienen acceso a ellos las personas autorizadas.</p>
<p style="text-align: justify">Tú también puedes ayudar: no compartas tu contraseña, mantén el teléfono bloqueado y la app actualizada.</p>

<p><b style="color: #ff4b4b">¿Este aviso no es suficiente?</b></p>
<p style="text-align: justify">Este aviso es un resumen y puede cambiar cuando cambien la app o la ley; la versión vigente siempre está disponible aquí. Para saber más, o para ejercer tus derechos de acceso, rectificación y eliminación, habla con la empresa que te dio acceso a la app o lee la política de privacidad completa de Kestrune.</p>

<p><b style="color: #ff4b4b">Habla con nosotros</b></p>
<p style="text-align: justify">Si tienes alguna duda sobre la privacidad de tus datos, escribe al delegado de protección de datos de Kestrune: ${settings.privacyContact}</p>
</div>`,
} satisfies Partial<TranslationTable>;
