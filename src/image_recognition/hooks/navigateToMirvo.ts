export { leaveToHost as navigateToMirvo } from '@/services/navigation/leaveToHost';
