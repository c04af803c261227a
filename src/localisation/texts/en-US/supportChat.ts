export const supportChat = {
  title: 'Veza support',
  greeting: 'Hi! How can we help you today?',
  placeholder: 'Write a message',
  send: 'Send',
  perhapsLost: 'Your message to Veza support may not have arrived.',
} as const;
