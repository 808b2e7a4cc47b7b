import type { ComponentProps } from 'react';

import { CustomTextInput } from '@/components/CustomTextInput';
import { hasOwnKeys } from '@/platform/ownKeys';

type Props = Omit<ComponentProps<typeof CustomTextInput>, 'placeHolder'>;

/** Known to password managers; it takes the focus at once where no keyboard comes up with it. */
export const UserNameField = ({ header = 'Username', ...field }: Props) => (
  <CustomTextInput
    name="userName"
    header={header}
    placeHolder={header}
    keyboardType="email-address"
    autoComplete="username"
    textContentType="username"
    autoFocus={hasOwnKeys}
    {...field}
  />
);
