type Figure = number | string;

export const formatPoints = (achieved: Figure, most: Figure): string => `${achieved} / ${most}`;

export const formatLoss = (unachieved: string): string =>
  unachieved === '0' ? unachieved : `-${unachieved}`;
