/** A phone shows the icon that the app was installed with. */
export const showTabIcon = (_color: string) => {};
