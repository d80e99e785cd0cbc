import { ChevronLeft, ChevronRight, Refresh, Share } from '@/ui/icons/drawings/arrows';
import { Check, Close, InfoCircle, InfoCircleOutline } from '@/ui/icons/drawings/signs';
import { EmptyBox, Handyman, PerfectStore, UserProfile } from '@/ui/icons/drawings/things';

/** Icons by name, for callers that choose one by a text. */
export const SvgIcon = {
  Check,
  Close,
  InfoCircle,
  ChevonRight: ChevronRight,
  PerfectStore,
  InfoCircleOutline,
  UserProfile,
  Refresh,
  Share,
  ChevronLeft,
  Handyman,
  EmptyBox,
};
