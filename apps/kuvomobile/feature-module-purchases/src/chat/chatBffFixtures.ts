const message = { role: 'assistant', rows: [{ type: 'plain_text', content: 'Hola, ¿en qué te ayudamos?' }] }

/** Answers as the chat's service gives them. */
export const chatBffFixtures = {
  initiateChat: { initiateChat: { chatid: 'chat-1' } },
  sendMessage: { sendMessage: message },
  getConversation: { getConversation: { message: [message] } },
}
