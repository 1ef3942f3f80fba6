import { goHome, isAtRoute, openScreen } from './walk';

test('a shop that is signed in comes to its home, from where any screen can be opened', async () => {
  await goHome();
  await openScreen(['ONBOARDING']);
  await isAtRoute('WALKTHROUGH');
});
