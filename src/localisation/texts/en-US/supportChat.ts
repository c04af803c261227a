export const supportChat = {
  title: 'Veza support',
  greeting: 'Hi! How can we help you today?',
  placeholder: 'Write a message',
  send: 'Send',
} as const;
