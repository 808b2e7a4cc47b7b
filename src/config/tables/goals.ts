/** What the goal lists say while there is no goal. */
export const goalDescription = {
  description:
    'You have not created any goal yet.\nIf you want to create a goal, contact your MFD to create a new goal.',
};
