import { memo } from 'react';
import { createText } from '@/ui/typography/createText';
import { styles } from '@/ui/typography/styles';

const plain = ['color', 'line', 'align'] as const;
const usual = [...plain, 'transform'] as const;

export const CustomText = createText(
  undefined,
  ['style', 'color', 'line', 'size', 'align'],
  ['testID'],
  'custom-text',
);
export const OverlineText = createText(styles.overlineText, usual, ['testID']);
export const CaptionSmallText = createText(styles.captionSmallText, usual);
export const CaptionSmallInvertText = createText(styles.captionSmallInvertText, usual);
export const BodyExtraSmallText = createText(styles.bodyExtraSmallText, usual);
export const BodyExtraSmallInvertText = createText(styles.bodyExtraSmallInvertText, [
  'color',
  'line',
  'align',
  'isBold',
  'transform',
]);
export const BodyInvertText = memo(createText(styles.bodyInvertText, [...usual, 'size', 'style']));
export const BodySmallText = createText(styles.bodySmallText, usual, ['testID']);
export const BodyText = createText(styles.bodyText, [...usual, 'fontStyle', 'style'], ['testID']);
export const BodySmallInvertText = createText(styles.bodySmallInvertText, usual, ['testID']);
export const BodyLargeText = createText(
  styles.bodyLargeText,
  ['style', ...usual],
  ['numberOfLines'],
);
export const BodyLargeInvertText = createText(styles.bodyLargeInvertText, usual);
export const Headline1Text = createText(styles.headline1Text, usual);
export const Headline2Text = createText(styles.headline2Text, usual);
export const Headline3Text = createText(styles.headline3Text, usual);
export const Headline4Text = createText(styles.headline4Text, [...usual, 'style'], ['testID']);
export const Headline5Text = createText(styles.headline5Text, usual, ['testID']);
export const Headline6Text = createText(styles.headline6Text, usual, ['testID']);
export const SubtitleSmallText = createText(styles.subtitleSmallText, usual, ['testID']);
export const SubtitleText = createText(styles.subtitleText, usual);
export const RobotoBodyInvertText = createText(styles.robotoBodyInvertText, plain);
export const RobotoBodyText = createText(styles.robotoBodyText, plain);
export const RobotoCaptionText = createText(styles.robotoCaptionText, plain);
export const RobotoHeadline1Text = createText(styles.robotoHeadline1Text, plain);
export const RobotoHeadline2Text = createText(styles.robotoHeadline2Text, plain);
export const RobotoHeadline3Text = createText(styles.robotoHeadline3Text, plain);
export const RobotoHeadline4Text = createText(styles.robotoHeadline4Text, plain);
export const RobotoHeadline5Text = createText(styles.robotoHeadline5Text, plain);
export const RobotoHeadline6Text = createText(styles.robotoHeadline6Text, plain);
export const RobotoOverlineText = createText(styles.robotoOverlineText, plain);
export const RobotoSmallBoldText = createText(styles.robotoSmallBoldText, plain);
export const RobotoSmallSemiboldText = createText(styles.robotoSmallSemiboldText, plain);
export const RobotoSmallText = createText(styles.robotoSmallText, plain);
export const RobotoSubtitleText = createText(styles.robotoSubtitleText, plain);
