/** Addresses reach the app in replies and notifications: never one that runs or carries content of its own. */
export const isOpenable = (address: string) =>
  /^(https?|mailto|tel|sms|market|itms|itms-apps|itms-appss|whatsapp):/i.test(address.trim());
