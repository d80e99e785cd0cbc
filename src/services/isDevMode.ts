/** A development build; true brings console output and developer settings. */
export const isDevMode: boolean = process.env.EXPO_PUBLIC_MIRVO_DEVELOPMENT === 'true';
