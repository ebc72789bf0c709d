import type { PageState } from 'content/page/CmsPageVariant';
import { containsPath, selectPodByKey } from 'content/page/findContent';
import { type ChildrenOf, renderChildren } from 'content/page/renderChildren';
import { type AlertPod, getAlertTexts } from 'content/pod/usePodAlert';
import { type LeaveAlert, ModalWithHeader } from 'design/frames';
import { themed, useThemedStyles } from 'design/theme';
import { resolveKey } from 'helpers/screens';
import type { ComponentProps } from 'react';
import { CmsFrame, type CmsFrameProps } from './CmsFrame';

type ModalTools = Pick<PageState, 'getPage' | 'getPods'> & {
  /**
   * Goes back, or shows the modal's alert if it has one. Confirming the alert runs `action`, or
   * `onConfirm` by default.
   */
  close(action?: () => void): void;
};

export type CmsModalProps = CmsFrameProps &
  Omit<ComponentProps<typeof ModalWithHeader>, 'children' | 'hideClose'> & {
    showTitle?: boolean;
    /**
     * The button on the page that replaces the cross, as a path of keys: its pod, its section if it
     * is in one, and its own. If editors have removed any of them, the modal keeps its cross.
     */
    closeButton?: readonly string[];
    /**
     * The alert that is shown before the modal closes. Its content comes from a pod, in which the
     * keys of the buttons end in ".cancel" and ".confirm".
     */
    alertPod?: Pick<LeaveAlert, 'onConfirm' | 'onCancel'> & AlertPod;
    trackedAlertSection?: string;
    children?: ChildrenOf<ModalTools>;
  };

/** Renders a page from the content service as a modal. */
export function CmsModal({
  showTitle = true,
  closeButton,
  alertPod,
  trackedAlertSection = 'alert-dialogue',
  testID,
  children,
  ...props
}: CmsModalProps) {
  const styles = useThemedStyles(createStyles);

  function toAlert({ pageVariant }: PageState, pageKey: string): LeaveAlert | undefined {
    if (!alertPod) return undefined;
    const { podKey, ...actions } = alertPod;
    return {
      displayAlert: true,
      ...getAlertTexts(selectPodByKey(pageVariant, resolveKey(pageKey, podKey))),
      ...actions,
      trackedAlertSection,
    };
  }

  return (
    <CmsFrame props={props}>
      {({ pageKey, page, title, state, own }) => {
        const modal = { backgroundColour: styles.background, ...state, ...own };
        if (page.isError || state.isLoading) {
          const testID = `${pageKey}.${page.isError ? 'error' : 'loading'}`;
          // With `isList`, the children render their own loading and error states. They are only
          // rendered once the page has loaded, so until then the modal has to render these states.
          return <ModalWithHeader {...modal} isList={false} testID={testID} />;
        }

        const { getPage, getPods } = page;
        return (
          <ModalWithHeader
            title={showTitle ? title : undefined}
            alert={toAlert(page, pageKey)}
            {...modal}
            hideClose={closeButton && containsPath(getPods(), pageKey, closeButton)}
            testID={testID ?? `${pageKey}.modal`}
          >
            {(close) => renderChildren(children, { getPage, getPods, close })}
          </ModalWithHeader>
        );
      }}
    </CmsFrame>
  );
}

const createStyles = themed(({ colors }) => ({ background: { backgroundColor: colors.white } }));
