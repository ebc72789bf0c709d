import { TickInCircle } from 'design/icons';
import { StatusLayout, type StatusLayoutProps } from './StatusLayout';

/** Fills a screen with good news. */
export const SuccessLayout = (props: StatusLayoutProps) => (
  <StatusLayout
    icon={TickInCircle}
    iconState="positive"
    hideLogout
    testID="success-screen"
    {...props}
  />
);
