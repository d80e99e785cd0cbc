import { AppRegistry } from 'react-native';
import { host } from './installHost';
import '@/app/entry';
import { loadFonts } from '@/ui/theme/loadFonts';
import { Gallery } from '../gallery/Gallery';
import { HostPage } from './HostPage';
import { loadRoboto } from './loadRoboto';
import { mirvoPhone } from './mirvoPhone';
import { ResultsDoor } from './ResultsDoor';
import { closeScreen, goBack, openScreen } from './usePhone';

loadFonts();
loadRoboto();
Object.assign(host, { open: openScreen, close: closeScreen, back: goBack });
Object.assign(globalThis, { mirvoPhone });

AppRegistry.registerComponent('Gallery', () => Gallery);
AppRegistry.registerComponent('Results', () => ResultsDoor);
AppRegistry.registerComponent('StandInHost', () => HostPage);
AppRegistry.runApplication('StandInHost', { rootTag: document.getElementById('root') });
