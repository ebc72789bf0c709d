import type { StackScreenProps } from '@react-navigation/stack';
import { dynamicWebView } from 'config/copy/contentScreens';
import { ModalHeader } from 'design/frames';
import { DynamicHeightModalCore, useDynamicHeightModalNavigationController } from 'design/sheets';
import { OrvoWebView } from 'webPages/webView/OrvoWebView';
import type { OrvoWebViewProps } from 'webPages/webView/OrvoWebViewProps';
import { useDynamicHeightWebViewModal } from './useDynamicHeightWebViewModal';

type Params = Partial<Omit<OrvoWebViewProps, 'ref' | 'onNavigationChange'>> & {
  title?: string;
  testID?: string;
  previousHeight?: number;
  isFirstScreen?: boolean;
};

type Props = StackScreenProps<{ sheet: Params | undefined }>;

/** Shows a page of the operator's web site in a sheet. */
export function DynamicHeightWebViewModal({ route }: Props) {
  // Without an address, the sheet shows the front page.
  const {
    title,
    url = '/',
    testID,
    previousHeight,
    isFirstScreen,
    ...switches
  } = route.params ?? {};
  const {
    goBackWithAnimation,
    navigateWithAnimation: _,
    ...movements
  } = useDynamicHeightModalNavigationController();
  const { page, canGoBack, goBack } = useDynamicHeightWebViewModal({
    url,
    testID,
    goBackWithAnimation,
  });

  return (
    <DynamicHeightModalCore
      {...movements}
      previousHeight={previousHeight}
      isFromDynamicWebViewModal
      testID={testID}
      header={({ titleId, closePanel }) => (
        <ModalHeader
          title={title || dynamicWebView.fallbackTitle}
          titleId={titleId}
          isFirstScreen={isFirstScreen && !canGoBack}
          overrideClose={closePanel}
          onGoBackHandle={goBack}
        />
      )}
    >
      <OrvoWebView {...switches} {...page} url={url} />
    </DynamicHeightModalCore>
  );
}
