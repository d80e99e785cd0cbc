import { AppRegistry } from 'react-native';
import { host } from './installHost';
import '@/app/entry';
import { Gallery } from '../gallery/Gallery';
import { HostPage } from './HostPage';
import { closeScreen, goBack, openScreen } from './usePhone';

Object.assign(host, { open: openScreen, close: closeScreen, back: goBack });

AppRegistry.registerComponent('Gallery', () => Gallery);
AppRegistry.registerComponent('StandInHost', () => HostPage);
AppRegistry.runApplication('StandInHost', { rootTag: document.getElementById('root') });
