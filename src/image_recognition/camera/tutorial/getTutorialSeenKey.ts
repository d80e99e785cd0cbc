export const TUTORIAL_SEEN_KEY_PREFIX = 'tutorial.seen';

export const getTutorialSeenKey = (tutorialId: string): string =>
  `${TUTORIAL_SEEN_KEY_PREFIX}.${tutorialId}`;
