import type { ExitDialog } from 'web/actions/urlAction';

export type TaskType =
  | 'TASK_OPEN_INTERNAL_WEBVIEW'
  | 'TASK_OPEN_INTERNAL_WEBVIEW_FORCE_PUSHOUT'
  | 'TASK_OPEN_BROWSER'
  | 'TASK_OPEN_DEEPLINK'
  | 'TASK_PERFORM_FUNCTION'
  | 'TASK_TERMS_CONDITIONS'
  | 'TASK_OPEN_MODAL_WEBVIEW';

/** One button under a dynamic view. */
export type DynamicAction = {
  taggedTask: string;
  /** Without one there is no button. */
  action?: TaskType;
  /** The address that the app knows for the tag. */
  actionValue?: string;
  data: {
    buttonText?: string;
    /** The address that the content gives. */
    url?: string;
    exitDialog?: ExitDialog | null;
    /** What the terms action shows. */
    textVal?: { title?: string; text?: string };
    /** What a claim sends, and what it opens afterwards. */
    additionalData?: { rewardCode?: string; successArticleId?: string };
    testId?: string;
  };
  openInModal?: boolean;
};
