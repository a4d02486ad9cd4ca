// Tests the web port in a simulated page. The address is set before the port is loaded, because
// the port reads the launch link from the hash while it loads.
history.replaceState(null, '', '/app/?realm=vlk.tarn#/video/1');
const { links } = jest.requireActual<typeof import('.')>('.');

test('the hash is a deep link, and is cleared so that it can fire again', async () => {
  expect(await links.initialUrl()).toBe('/video/1');
  const next = new Promise(resolve => links.onUrl(resolve));
  // The same hash as at the launch: `hashchange` fires only because the port has cleared it.
  location.hash = '/video/1';
  expect(await next).toBe('/video/1');
  expect(location.href).toBe('http://localhost/app/?realm=vlk.tarn');
});

test('a web page opens in a new tab, and a script URL is rejected', async () => {
  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  await links.open('https://velk.example');
  await expect(links.open('javascript:alert(1)')).rejects.toThrow();
  expect(open.mock.calls).toEqual([['https://velk.example', '_blank', 'noopener']]);
});
