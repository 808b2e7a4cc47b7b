import { CustomButton } from '@/components/buttons';

interface Props {
  text?: string;
  /** Something that belongs to the order is still on its way. */
  isWaiting?: boolean;
  onPress: () => void;
}

export const AddButton = ({ text = 'Add to Cart', isWaiting = false, onPress }: Props) => (
  <CustomButton text={text} isLoading={isWaiting} disabled={isWaiting} onPress={onPress} />
);
