export const startNotifications = () => {};
