// The controls of the match simulator, whose state lives in the backend.
const root = document.querySelector('#simulator');
const control = name => root.querySelector(`#simulator-${name}`);
let isRunning = false;
let timer;

/** Sends the changes, if there are any, and renders the state that the backend returns. */
async function sync(changes) {
  const options = changes && { method: 'POST', body: JSON.stringify(changes) };
  const response = await fetch('/__dev/simulator', options);
  if (!response.ok) return;
  const state = await response.json();
  const hasStarted = state.isRunning || state.minutes > 0;
  isRunning = state.isRunning;
  control('toggle').textContent = isRunning ? 'Pause' : hasStarted ? 'Resume' : 'Start';
  root.querySelector('.count').textContent = hasStarted ? `+${Math.floor(state.minutes)}′` : '';
  for (const [name, value] of [
    ['speed', state.speed],
    ['load', state.messagesPerSecond],
  ]) {
    if (control(name) !== document.activeElement) control(name).value = value;
  }
  clearTimeout(timer);
  if (isRunning) timer = setTimeout(() => sync(), 1000);
}

// The page restarts the app when one of its other controls changes.
root.addEventListener('change', event => {
  event.stopPropagation();
  sync({ speed: Number(control('speed').value), messagesPerSecond: Number(control('load').value) });
});
control('toggle').addEventListener('click', () => sync({ isRunning: !isRunning }));
control('rewind').addEventListener('click', () => sync({ rewind: true }));
await sync();
