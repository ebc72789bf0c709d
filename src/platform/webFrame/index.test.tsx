import { fireEvent, render, screen } from '@testing-library/react-native';
import { noop } from 'helpers/values';
import { useEffect } from 'react';
import { View } from 'react-native';
import { WebFrame } from './index';

const mounted = jest.fn();

function MockWebView(props: object) {
  useEffect(() => void mounted(), []);
  return <View {...props} />;
}
jest.mock('react-native-webview', () => ({ WebView: MockWebView }));

test('a page that Android has ended gets a new view, and its owner is told', () => {
  const onContentProcessDidTerminate = jest.fn();
  render(
    <WebFrame
      uri="https://www.orvo.example/bill"
      userAgent=""
      isInspectable={false}
      onShouldStartLoad={() => true}
      onLoadStart={noop}
      onLoadEnd={noop}
      onNavigationStateChange={noop}
      onMessage={noop}
      onError={noop}
      onHttpError={noop}
      onContentProcessDidTerminate={onContentProcessDidTerminate}
      onFileDownload={noop}
    />,
  );
  const gone = { didCrash: false, url: 'https://www.orvo.example/bill/pay' };
  fireEvent(screen.getByTestId('web-view'), 'renderProcessGone', { nativeEvent: gone });

  expect(mounted).toHaveBeenCalledTimes(2);
  expect(onContentProcessDidTerminate).toHaveBeenCalledWith(expect.objectContaining(gone));
});
