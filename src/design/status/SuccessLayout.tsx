import { TickInCircle } from 'design/icons';
import { StatusLayout, type StatusLayoutProps } from './StatusLayout';

/** Fills the screen with a success message. */
export const SuccessLayout = (props: StatusLayoutProps) => (
  <StatusLayout
    icon={TickInCircle}
    iconState="positive"
    hideLogout
    testID="success-screen"
    {...props}
  />
);
