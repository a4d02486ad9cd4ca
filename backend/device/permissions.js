// The device's notification and tracking permissions, and the system prompts that ask for them.
const PROMPTS = {
  notifications: { text: 'Allow this app to send you notifications?', deny: "Don't allow" },
  tracking: {
    text: "Allow this app to track your activity across other companies' apps and websites?",
    deny: 'Ask app not to track',
  },
};

const prompt = document.querySelector('#system-prompt');
const [allowButton, denyButton] = prompt.querySelectorAll('button');
const getSelect = permission => document.querySelector(`#permission-${permission}`);

let queue = Promise.resolve();

function showPrompt(permission) {
  prompt.querySelector('p').textContent = PROMPTS[permission].text;
  denyButton.textContent = PROMPTS[permission].deny;
  prompt.hidden = false;
  allowButton.focus();
  // Stays pending until a button is clicked. The answer is stored in the select before the promise
  // resolves, since request reads it from there.
  return new Promise(resolve => {
    const answer = status => () => {
      prompt.hidden = true;
      getSelect(permission).value = status;
      resolve();
    };
    // Assigning onclick replaces the previous prompt's handler, so a click answers only for the
    // current permission.
    allowButton.onclick = answer('granted');
    denyButton.onclick = answer('denied');
  });
}

export const permissions = {
  status: permission => getSelect(permission).value,
  /** Prompts are queued, so that none covers another. */
  request(permission) {
    // The status is checked when the turn comes, so a second request for the same permission,
    // queued behind the first, gets its answer without another prompt.
    queue = queue.then(async () => {
      if (permissions.status(permission) === 'undetermined') await showPrompt(permission);
      return permissions.status(permission);
    });
    return queue;
  },
};

/** A prompt ends with the app that asked. */
export function dismissPrompts() {
  prompt.hidden = true;
  // A dismissed prompt's promise stays pending, and so do the requests chained to it; a new queue
  // lets the next app's prompts through.
  queue = Promise.resolve();
}

export function resetPermissions() {
  for (const permission of Object.keys(PROMPTS)) getSelect(permission).value = 'undetermined';
}
