export { stopHosts as default } from './startHost';
