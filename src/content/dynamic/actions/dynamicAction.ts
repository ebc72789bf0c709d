import type { ExitDialog } from 'webPages/actions/urlAction';

export type TaskType =
  | 'TASK_OPEN_INTERNAL_WEBVIEW'
  | 'TASK_OPEN_INTERNAL_WEBVIEW_FORCE_PUSHOUT'
  | 'TASK_OPEN_BROWSER'
  | 'TASK_OPEN_DEEPLINK'
  | 'TASK_PERFORM_FUNCTION'
  | 'TASK_TERMS_CONDITIONS'
  | 'TASK_OPEN_MODAL_WEBVIEW';

/** A button below a dynamic view. */
export type DynamicAction = {
  taggedTask: string;
  /** Without a type, the button is not rendered. */
  action?: TaskType;
  /** The URL that the app itself defines for the task's tag. */
  actionValue?: string;
  data: {
    buttonText?: string;
    /** The URL from the content service. */
    url?: string;
    exitDialog?: ExitDialog | null;
    /** The content that the "terms and conditions" action opens. */
    textVal?: { title?: string; text?: string };
    /** The reward to claim, and the article to open afterwards. */
    additionalData?: { rewardCode?: string; successArticleId?: string };
    testId?: string;
  };
  openInModal?: boolean;
};
