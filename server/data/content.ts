/** The market strip on the home screen. */
export const indexes = [
  { indexName: 'Bharat 50', figure: '26,184.35', diff_amount: 118.6, percentage: 0.45 },
  { indexName: 'Sensitive 30', figure: '85,672.10', diff_amount: 402.25, percentage: 0.47 },
  { indexName: 'Midcap 150', figure: '22,418.90', diff_amount: 176.4, percentage: 0.79 },
  { indexName: 'Smallcap 250', figure: '17,903.55', diff_amount: -61.85, percentage: -0.34 },
  { indexName: 'Bank Index', figure: '58,240.70', diff_amount: 95.3, percentage: 0.16 },
  { indexName: 'Gold 10 g', figure: '1,02,650.00', diff_amount: 0, percentage: 0 },
];

export const announcements = [
  {
    title: 'A SIP that grows by 10% a year reaches its goal years earlier. See how.',
    imagePath: 'announcement-step-up.svg',
    url: 'learn.example.com/step-up-sip',
    excludedArns: [],
    appType: ['all'],
  },
  {
    title: 'Orders placed after 3 pm get the next working day’s NAV.',
    imagePath: '',
    url: '',
    excludedArns: [],
    appType: ['common', 'personalize'],
  },
  {
    title: 'Keep your PAN card at hand: video KYC takes about ten minutes.',
    imagePath: '',
    url: '',
    excludedArns: [2077],
    appType: ['robo'],
  },
];

/**
 * The entries have neither an id nor a date, so their place in the list is the only order there
 * is, and a changed text cannot be told from a new entry.
 */
export const whatsNew = [
  { header: 'Goals on your home screen', text: 'See how far each goal has come as soon as you open the app.' },
  { header: 'Instant withdrawal', text: 'Draw money from your liquid fund to your bank account within minutes.' },
  { header: 'Upload your CAS', text: 'Add the funds that you hold elsewhere and see everything in one place.' },
];

/** The fund categories that distributors recommend, in the order shown. */
export const recommendedCategories = [
  { catId: 11, categoryName: 'Large Cap', categoryImage: 'category-large-cap.svg' },
  { catId: 12, categoryName: 'Flexi Cap', categoryImage: 'category-flexi-cap.svg' },
  { catId: 13, categoryName: 'Mid Cap', categoryImage: 'category-mid-cap.svg' },
  { catId: 14, categoryName: 'Small Cap', categoryImage: 'category-small-cap.svg' },
  { catId: 21, categoryName: 'Tax Saver', categoryImage: 'category-tax-saver.svg' },
  { catId: 31, categoryName: 'Hybrid', categoryImage: 'category-hybrid.svg' },
  { catId: 41, categoryName: 'Index', categoryImage: 'category-index.svg' },
  { catId: 51, categoryName: 'Short Duration', categoryImage: 'category-short-duration.svg' },
];
