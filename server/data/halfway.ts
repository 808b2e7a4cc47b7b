/** How far Kavya Shetty has come: her first page is with the platform, the others are still to do. */
export const halfway = {
  clientId: '310457',
  panNo: 'BWTPS7718F',
  type: 'BSE',
  completedStep: 'User Details',
  stepNo: '0',
  singleModeOfHolding: 'true',
  userDetailsData: JSON.stringify({
    gender: 'Female',
    genderCode: 'F',
    occupationName: 'Professional',
    occupationCode: '03',
    occupationType: 'S',
    mohName: 'Single',
    mohCode: 'SI',
    address: '40, Hampankatta',
    city: 'Mangaluru',
    pincode: '575003',
    stateName: 'Karnataka',
    stateCode: 'KA',
  }),
};
