/** The two kinds of custom information that a survey can carry. */
export const HEADER_CUSTOM_INFO = 'headerCustomInfo';
export const GROUP_CUSTOM_INFO = 'groupCustomInfo';
