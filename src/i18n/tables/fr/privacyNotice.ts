import type { TranslationTable } from '@/i18n/TranslationTable';
import { settings } from '@/platform/settings';

export const privacyNotice = {
  privacy_notice_html_text: `<div>
<p><b style="color: #ff4b4b">AVIS DE CONFIDENTIALITÉ - KESTRUNE MIRVO</b></p>

<p><b style="color: #ff4b4b">Quelles données personnelles Kestrune Mirvo traite-t-il&nbsp;?</b></p>
<p style="text-align: justify"><b>Kestrune Mirvo ne traite que les données personnelles nécessaires à votre travail dans les points de vente.</b></p>
<p style="text-align: justify">C’est votre employeur, ou l’entreprise qui fait appel à vos services, qui décide pourquoi et comment vos données sont utilisées. Kestrune les traite pour le compte de cette entreprise et selon ses instructions.</p>
<p style="text-align: justify">Certaines données sont saisies par cette entreprise lors de la création de votre accès. D’autres sont collectées quand vous utilisez l’application, toujours dans la limite des autorisations que vous accordez sur votre téléphone. Les données traitées sont les suivantes&nbsp;:</p>
<ul>
<li><b>Données d’identification&nbsp;: nom, identifiant et matricule</b>
<ul><li>Pour vous identifier dans l’application, protéger votre accès et vous attribuer vos visites et vos enquêtes.</li></ul></li>
<li><b>Coordonnées&nbsp;: adresse e-mail et numéro de téléphone</b>
<ul><li>Pour récupérer votre accès et vous envoyer des messages sur votre travail dans l’application.</li></ul></li>
<li><b>Données de localisation&nbsp;: position du téléphone</b>
<ul><li>Pour confirmer les check-in et les check-out dans les points de vente et afficher votre tournée.</li></ul></li>
<li><b>Images&nbsp;: photos prises avec l’application</b>
<ul><li>Pour garder une trace de la présentation des produits et les reconnaître en rayon. Évitez de photographier des personnes.</li></ul></li>
<li><b>Données sur l’appareil et son utilisation&nbsp;: modèle du téléphone, version du système, connexion et actions dans l’application</b>
<ul><li>Pour assurer la sécurité de l’application, trouver et corriger les erreurs et améliorer son fonctionnement.</li></ul></li>
</ul>

<p><b style="color: #ff4b4b">Avec qui vos données personnelles sont-elles partagées&nbsp;?</b></p>
<p style="text-align: justify">Vos données sont accessibles à l’entreprise qui vous a donné accès à Kestrune Mirvo et aux personnes qu’elle autorise, comme vos responsables.</p>
<p style="text-align: justify">Kestrune fait aussi appel à des prestataires techniques, par exemple pour le stockage dans le cloud, la reconnaissance d’image et le suivi des erreurs. Ils ne reçoivent que les données nécessaires à ces services et doivent les protéger comme le fait Kestrune. Vos données peuvent aussi être communiquées aux autorités lorsque la loi l’exige.</p>

<p><b style="color: #ff4b4b">Combien de temps vos données personnelles sont-elles conservées&nbsp;?</b></p>
<p style="text-align: justify">Vos données sont conservées tant que l’entreprise qui vous a donné accès utilise Kestrune Mirvo, ou pendant la durée qu’elle fixe. Elles sont ensuite supprimées ou rendues anonymes, sauf celles qui doivent être gardées pour respecter la loi ou pour défendre des droits en justice.</p>

<p><b style="color: #ff4b4b">Comment vos données personnelles sont-elles protégées&nbsp;?</b></p>
<p style="text-align: justify">Kestrune applique des mesures techniques et organisationnelles pour protéger vos données contre l’accès non autorisé, la perte, l’altération et la divulgation.</p>
<p style="text-align: justify">Les données sont chiffrées pendant leur transfert entre votre téléphone et les serveurs, et seules les personnes autorisées y ont accès.</p>
<p style="text-align: justify">Vous pouvez aussi y contribuer&nbsp;: ne communiquez pas votre mot de passe, verrouillez votre téléphone et gardez l’application à jour.</p>

<p><b style="color: #ff4b4b">Cet avis ne vous suffit pas&nbsp;?</b></p>
<p style="text-align: justify">Cet avis est un résumé et peut changer lorsque l’application ou la loi change&nbsp;; la version en vigueur est toujours disponible ici. Pour en savoir plus ou pour exercer vos droits d’accès, de rectification et d’effacement, adressez-vous à l’entreprise qui vous a donné accès à l’application ou lisez la politique de confidentialité complète de Kestrune.</p>

<p><b style="color: #ff4b4b">Une question&nbsp;? Contactez-nous</b></p>
<p style="text-align: justify">Pour toute question sur la confidentialité de vos données, écrivez au délégué à la protection des données de Kestrune&nbsp;: ${settings.privacyContact}</p>
</div>`,
} satisfies Partial<TranslationTable>;
