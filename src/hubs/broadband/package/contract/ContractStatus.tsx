import { SectionButton } from 'content/buttons';
import { PodSection, SectionText } from 'content/pod';
import type { Product } from 'core/products';
import { useIsMotionReduced } from 'core/store/useIsMotionReduced';
import { ProgressBar, useDefaultProgressBarAnimation } from 'design/progress';
import { themed, useThemedStyles } from 'design/theme';
import { isDefined } from 'helpers/values';
import type { PropsWithChildren } from 'react';
import { type BillProps, SeeMyBillButton } from '../SeeMyBillButton';
import { describeContract } from './describeContract';

export type Filling = {
  /**
   * True if the progress bar should animate from empty, false if it should start at its final
   * width.
   */
  animate: boolean;
  onAnimationEnd(): void;
};

type Props = PropsWithChildren<
  BillProps &
    Filling & {
      product?: Product;
      hasOrderedLine: boolean;
      isRoiCustomer: boolean;
    }
>;

/**
 * Shows how far the customer is through their contract. The children are rendered below the
 * progress bar.
 */
export function ContractStatus({
  product,
  hasOrderedLine,
  isRoiCustomer,
  animate,
  onAnimationEnd,
  children,
  ...bill
}: Props) {
  const styles = useThemedStyles(createStyles);
  // After notice, the contract does not say when the line ends.
  const isEnding = product?.isPendingCancel;
  const { sectionKey, fieldData, hasText, progress, viewPackageKey, seeBillKey } = describeContract(
    isEnding ? null : product?.contract,
    isRoiCustomer,
    hasOrderedLine,
  );

  return (
    <PodSection sectionKey={sectionKey} fieldData={fieldData}>
      {({ getCta }) => (
        <>
          {!isEnding && hasText && (
            <SectionText component="heading" type="body2Medium" style={styles.status} />
          )}
          {isDefined(progress) && <TermBar {...{ progress, animate, onAnimationEnd }} />}
          {children}
          <SectionButton
            ctaKey={viewPackageKey}
            containerStyle={styles.button}
            testID="view-package"
          />
          <SeeMyBillButton {...bill} cta={getCta(seeBillKey)} />
        </>
      )}
    </PodSection>
  );
}

function TermBar({ progress, animate, onAnimationEnd }: Filling & { progress: number }) {
  const styles = useThemedStyles(createStyles);
  const isMotionReduced = useIsMotionReduced();
  const width = useDefaultProgressBarAnimation({
    currentProgress: progress,
    total: 100,
    durationToComplete: 1200,
    animate: animate && !isMotionReduced,
    completedCallback: onAnimationEnd,
  });
  return (
    <ProgressBar width={width} foregroundStyle={styles.passed} backgroundStyle={styles.track} />
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  status: { marginTop: spacing.s, marginBottom: spacing.m },
  track: { marginBottom: spacing.m, backgroundColor: colors.translucent20EnvironmentalDark },
  passed: { backgroundColor: colors.environmentalDark },
  button: { marginHorizontal: 0 },
}));
