import { useLatestBill } from 'account/bills/useLatestBill';
import { CmsModal } from 'content/frames';
import { Pod } from 'content/pod';
import { useAppSelector } from 'core/store';
import { selectUser } from 'core/store/userSlice';
import { type Segment, SegmentedControl } from 'design/choices/SegmentedControl';
import { ScreenRegistry } from 'helpers/screens';
import { useState } from 'react';
import { PackagePlaybackProvider, usePackagePlaybackContext } from '../PackagePlaybackProvider';
import { BroadbandTab } from './BroadbandTab';
import { TalkContent } from './TalkContent';

/** Shows the customer's package: a tab for broadband, and a second one if they have a talk plan. */
export const PackagePlaybackScreen = () => (
  <PackagePlaybackProvider>
    <PackageModal />
  </PackagePlaybackProvider>
);

function PackageModal() {
  const held = usePackagePlaybackContext();
  const { isUKCustomer } = useAppSelector(selectUser);
  const bills = useLatestBill();
  // Held in the modal and not in the tab, so that the contract's progress bar does not animate
  // again when the customer switches between the tabs.
  const [animate, setAnimate] = useState(true);

  const customer = {
    hasBill: !!bills.data?.hasBills,
    isBillLoading: bills.isLoading,
    isRoiCustomer: !isUKCustomer,
  };

  const views = {
    broadband: (
      <BroadbandTab {...customer} animate={animate} onAnimationEnd={() => setAnimate(false)} />
    ),
    ...(held.userBroadbandAndTalkProducts?.talk?.reference && {
      talk: <TalkContent {...customer} />,
    }),
  };

  function retry() {
    held.retry?.();
    if (bills.isError) bills.refetch();
  }

  return (
    <CmsModal
      cmsKey={ScreenRegistry.PACKAGE_PLAYBACK_MODAL}
      isFirstScreen
      isLoading={held.isUserProductsLoading || held.isContentLoading}
      isError={held.isUserProductsError}
      retry={retry}
    >
      <Pod podKey=".pod" showGutter>
        {({ getCtaText }) => (
          <SegmentedControl
            tabStyle="leftAligned"
            useFontScaling
            segments={Object.entries(views).map(
              ([name, segmentView]): Segment => ({
                key: `${name}-tab`,
                testID: `${name}-tab`,
                headingText: getCtaText(`.${name}`),
                gradientStyle: 'bbPrimaryGradient',
                segmentView,
              }),
            )}
          />
        )}
      </Pod>
    </CmsModal>
  );
}
