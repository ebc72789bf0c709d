import { Button } from 'design/buttons';
import { StylableSection } from 'design/press';
import { ScrollDots } from 'design/scrollDots/ScrollDots';
import { themed, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { noop } from 'helpers/values';
import { push } from 'platform/push';

type Props = {
  primaryCtaText?: string;
  secondaryCtaText?: string;
  currentPageIndex: number;
  pageCount: number;
  onPushPrompted: () => void;
  onPushSkipped: () => void;
  onNext: () => void;
};

export function NotificationsPermissionFooter({
  primaryCtaText,
  secondaryCtaText,
  currentPageIndex,
  pageCount,
  onPushPrompted,
  onPushSkipped,
  onNext,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const isLastPage = currentPageIndex === pageCount - 1;
  // Continues whether the customer allows notifications or not, and also if the request fails.
  const ask = () => push.enableUserNotifications().catch(noop).then(onPushPrompted);

  return (
    <StylableSection name={sections.notificationPermissionFooter} style={styles.footer}>
      <ScrollDots count={pageCount} currentIndex={currentPageIndex} />
      {primaryCtaText ? (
        <Button
          text={primaryCtaText}
          onPress={isLastPage ? ask : onNext}
          analyticsElement={primaryCtaText}
          testID="primary-cta"
        />
      ) : null}
      {secondaryCtaText ? (
        <Button
          type="secondary"
          text={secondaryCtaText}
          onPress={isLastPage ? onPushSkipped : noop}
          analyticsElement={secondaryCtaText}
          testID="secondary-cta"
        />
      ) : null}
    </StylableSection>
  );
}

const createStyles = themed(({ spacing }) => ({
  footer: { flexShrink: 1, paddingHorizontal: spacing.m, paddingBottom: spacing.m },
}));
