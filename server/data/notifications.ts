/**
 * Supplies sample messages for two clients, each dated by its age in hours so that it stays
 * recent. The list is built anew on each call, so a caller that marks a message as read does not
 * change what the next caller gets.
 */
export interface Notification {
  client: string;
  /**
   * Rises from row to row within one client's messages. Nothing here sorts them, so a new row has
   * to go in at its right place.
   */
  hoursAgo: number;
  title: string;
  message: string;
  /**
   * A key of the table in pictures.ts.
   */
  image?: string;
  /**
   * Left out means unread.
   */
  isRead?: boolean;
}

/** The latest first. */
// prettier-ignore
export const sampleNotifications = (): Notification[] => [
  { client: '310401', hoursAgo: 3, title: 'Your SIP of ₹15,000 goes out tomorrow', message: 'Sahyadri Large Cap Fund, folio 10294417.\nPlease keep the amount in your bank account.' },
  { client: '310401', hoursAgo: 27, title: 'Is your nominee still right?', message: 'It takes two minutes to check. Read how at https://kaveriwealth.example.com/nominee and call us if you are unsure.', image: 'banner-nominee.svg' },
  { client: '310401', hoursAgo: 51, title: 'Sunita’s portfolio report is ready', message: 'You find it in the app under Portfolio.' },
  { client: '310401', hoursAgo: 170, title: 'Raise your SIP by 10% a year', message: 'A small step each year brings “House in the hills” two years closer: https://kaveriwealth.example.com/step-up-sip', image: 'banner-step-up.svg', isRead: true },
  { client: '310401', hoursAgo: 410, title: 'Orders placed on a market holiday', message: 'Orders of 25 December are carried out on the next working day.', isRead: true },
  { client: '520771', hoursAgo: 30, title: 'Your yearly review', message: 'Cyrus Daruwala has time for you next week. Call us to choose a day.' },
];
