export const chatWindow = {
  title: 'Chat with us',
  close: 'Close chat',
  conversation: 'Conversation',
  you: 'You',
  isTyping: (name: string) => `${name} is typing…`,
  sending: 'Sending…',
  notSent: 'Not sent. Try again',
  field: 'Your message',
  send: 'Send',
  done: 'Done',
  end: {
    button: 'End chat',
    title: 'End this chat?',
    message: 'If you’re not finished, just close the window. We’ll keep your place.',
    cancel: 'Keep chatting',
    failed: 'We couldn’t end the chat. Please try again.',
  },
} as const;

export const orvoAssistant = { title: 'Orvo Assistant' } as const;
