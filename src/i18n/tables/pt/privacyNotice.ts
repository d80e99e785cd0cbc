import type { TranslationTable } from '@/i18n/TranslationTable';
import { settings } from '@/platform/settings';

export const privacyNotice = {
  privacy_notice_html_text: `<div>
<p><b style="color: #ff4b4b">AVISO DE PRIVACIDADE - KESTRUNE MIRVO</b></p>

<p><b style="color: #ff4b4b">Quais dados pessoais o Kestrune Mirvo trata?</b></p>
<p style="text-align: justify"><b>O Kestrune Mirvo trata somente os dados pessoais necessários para apoiar o seu trabalho nos pontos de venda.</b></p>
<p style="text-align: justify">Quem decide por que e como os seus dados são usados é a empresa em que você trabalha ou que contratou os seus serviços. A Kestrune trata esses dados em nome dessa empresa e de acordo com as instruções dela.</p>
<p style="text-align: justify">Alguns dados são informados por essa empresa quando o seu acesso é criado. Outros são coletados enquanto você usa o app, sempre dentro das permissões que você dá no celular. Os dados tratados são:</p>
<ul>
<li><b>Dados de identificação: nome, usuário e código de funcionário</b>
<ul><li>Para identificar você no app, proteger o seu acesso e vincular a você as suas visitas e pesquisas.</li></ul></li>
<li><b>Dados de contato: e-mail e telefone</b>
<ul><li>Para recuperar o seu acesso e enviar mensagens sobre o seu trabalho no app.</li></ul></li>
<li><b>Dados de localização: posição do celular</b>
<ul><li>Para confirmar os check-ins e check-outs nos pontos de venda e mostrar o seu roteiro.</li></ul></li>
<li><b>Imagens: fotos tiradas com o app</b>
<ul><li>Para registrar como os produtos estão expostos e reconhecê-los nas prateleiras. Evite fotografar pessoas.</li></ul></li>
<li><b>Dados do dispositivo e de uso: modelo do celular, versão do sistema, conexão e ações no app</b>
<ul><li>Para manter o app seguro, encontrar e corrigir erros e melhorar o funcionamento dele.</li></ul></li>
</ul>

<p><b style="color: #ff4b4b">Com quem os seus dados pessoais são compartilhados?</b></p>
<p style="text-align: justify">Os seus dados ficam disponíveis para a empresa que deu a você acesso ao Kestrune Mirvo e para as pessoas autorizadas por ela, como os seus supervisores.</p>
<p style="text-align: justify">A Kestrune também conta com fornecedores de tecnologia, como os de armazenamento em nuvem, reconhecimento de imagem e monitoramento de erros. Eles recebem somente os dados necessários para prestar esses serviços e devem protegê-los como a Kestrune protege. Os seus dados também podem ser compartilhados com autoridades quando a lei exigir.</p>

<p><b style="color: #ff4b4b">Por quanto tempo os seus dados pessoais são armazenados?</b></p>
<p style="text-align: justify">Os seus dados são armazenados enquanto a empresa que deu acesso a você usar o Kestrune Mirvo ou pelo tempo que ela determinar. Depois disso, são excluídos ou anonimizados, exceto os que precisam ser mantidos para cumprir a lei ou para a defesa de direitos em processos judiciais.</p>

<p><b style="color: #ff4b4b">Como os seus dados pessoais são protegidos?</b></p>
<p style="text-align: justify">A Kestrune adota medidas técnicas e organizacionais para proteger os seus dados contra acesso não autorizado, perda, alteração e divulgação.</p>
<p style="text-align: justify">Os dados são criptografados no caminho entre o seu celular e os servidores, e somente pessoas autorizadas têm acesso a eles.</p>
<p style="text-align: justify">Você também pode ajudar: não compartilhe a sua senha, mantenha o celular bloqueado e o app atualizado.</p>

<p><b style="color: #ff4b4b">Este aviso não foi suficiente?</b></p>
<p style="text-align: justify">Este aviso é um resumo e pode mudar quando o app ou a lei mudar; a versão em vigor está sempre disponível aqui. Para saber mais ou para exercer os seus direitos de acesso, correção e exclusão, fale com a empresa que deu a você acesso ao app ou leia a política de privacidade completa da Kestrune.</p>

<p><b style="color: #ff4b4b">Fale conosco</b></p>
<p style="text-align: justify">Se tiver alguma dúvida sobre a privacidade dos seus dados, escreva para o encarregado de proteção de dados da Kestrune: ${settings.privacyContact}</p>
</div>`,
} satisfies Partial<TranslationTable>;
