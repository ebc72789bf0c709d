import { palette } from 'design/theme';

const { textPrimary, white, black, blue, grey2, grey5, grey10, grey20, grey50, orangeLight } =
  palette;

/**
 * The chat's colours and options, with the chat service's own names. The "remote user" is the
 * agent.
 */
export const iosConfig = {
  conversationNavigationTitleColor: textPrimary,
  conversationNavigationBackgroundColor: white,
  remoteUserAvatarBackgroundColor: white,
  remoteUserAvatarIconColor: blue,
  remoteUserBubbleBackgroundColor: blue,
  remoteUserBubbleTextColor: white,
  remoteUserBubbleLinkColor: white,
  remoteUserBubbleBorderColor: blue,
  botUserBubbleBackgroundColor: blue,
  botUserBubbleTextColor: white,
  botUserBubbleLinkColor: white,
  botUserBubbleBorderColor: blue,
  userBubbleBackgroundColor: grey10,
  userBubbleBorderColor: grey10,
  userBubbleTextColor: black,
  userBubbleLinkColor: black,
  photosharingMenuButtonsBackgroundColor: grey2,
  photosharingMenuBackgroundColor: grey5,
  photosharingMenuButtonsTintColor: textPrimary,
  photosharingMenuButtonsTextColor: blue,
  cameraButtonEnabledColor: textPrimary,
  sendButtonEnabledColor: textPrimary,
  sendButtonDisabledColor: grey50,
  inputTextViewPlaceholderColor: grey50,
  inputTextViewContainerBackgroundColor: white,
  inputTextViewTopBorderColor: grey20,
  unreadMessagesDividerTextColor: orangeLight,
  inputTextViewCornerRadius: 0,
  fileSharingFromConsumer: true,
  csatShowSurveyView: false,
};
