import { ModalWithHeader, ScreenWithHeader } from 'design/frames';
import { DynamicInline, type DynamicInlineProps } from './DynamicInline';
import { FullPage } from './FullPage';

export type DynamicViewProps = DynamicInlineProps & {
  title?: string;
  /** Renders a full screen, with its own safe area and header. */
  fullPage?: boolean;
  /** Shows a back button in the header instead of the account button. */
  goBack?: boolean;
  hideIcon?: boolean;
  isError?: boolean;
  /** The error that the error page reports. */
  error?: unknown;
  /** Called when the customer tries again after an error. */
  retry?: () => void;
  testID?: string;
};

/** Renders pages from the content service as a modal, as a screen or inside another screen. */
export function DynamicView({
  title,
  fullPage,
  goBack,
  hideIcon,
  modal = false,
  isError,
  error,
  retry,
  testID,
  groupContentForAccessibility,
  ...content
}: DynamicViewProps) {
  const { actions, pages } = content;

  if (isError)
    return <ScreenWithHeader isError error={error} retry={retry} goBack={goBack || modal} />;

  if (modal) {
    return (
      <ModalWithHeader
        title={title ?? ''}
        isFirstScreen
        isList={!!actions?.length}
        testID={`dynamic-modal-${testID}`}
      >
        <DynamicInline actions={actions} pages={pages} modal />
      </ModalWithHeader>
    );
  }

  if (fullPage) {
    return (
      <FullPage
        title={title}
        goBack={goBack}
        hideIcon={hideIcon}
        testID={testID ? `screen-${testID}` : 'screen'}
      >
        <DynamicInline {...content} />
      </FullPage>
    );
  }

  return <DynamicInline {...content} groupContentForAccessibility={groupContentForAccessibility} />;
}
