import { dial } from 'app/components/record/PhoneLink';
import { IconButton } from 'framework/ui-kit/IconButton';
import { theme } from 'framework/ui-kit/theme';

/** Calls the person whom a card is about. */
export const DialButton = ({ number }: { number: string }) => (
  <IconButton icon="antphone" label={`拨打 ${number}`} color={theme.brown} onPress={() => dial(number)} />
);
