/*
 * These journeys cover the ways into the app and what may bar them: a PIN, a fingerprint, a locked
 * account, a forgotten password. The browser journeys also break or slow down parts of the browser
 * itself, such as its database, its animations and its history, to see that the app copes.
 * Whatever changes the page's surroundings has to come before the step that it should affect.
 */
import { browserJourney, journey, type Page } from '../journey';
import {
  createAccount,
  enterCredentials,
  openSettings,
  PASSWORD,
  press,
  signIn,
  untilInTabs,
  untilTitled,
} from '../steps/basics';
import { enterPin, findLock, setPin } from '../steps/pin';

/**
 * Leaves the member in the settings with a PIN set, where the first journey goes straight on to
 * the basic info.
 */
const startWithPin = async (page: Page) => {
  await page.goto('/');
  await signIn(page, 'sam@quillhaven.test');
  await setPin(page);
};

journey('a member sets a PIN and goes on in the settings', async ({ page }) => {
  await startWithPin(page);
  await press(page, 'Basic info');
  await untilTitled(page, 'Basic info');
});

journey('a member comes back through their PIN', async ({ page, allow, untilStill }) => {
  // The phone's own lock is only played.
  allow(/^A double tap on "\d"/);
  await startWithPin(page);
  await untilStill();
  // Nothing shows when the phone has saved it.
  await page.waitForTimeout(2000);
  await page.reload();
  // This must differ from the PIN that is entered by default two lines on. The lock has to stay
  // open to another try after the wrong one.
  await enterPin(page, '1111');
  await findLock(page).getByText('Wrong PIN').waitFor();
  await enterPin(page);
  await untilInTabs(page);
});

journey('who has the app ask for a finger from now on is not asked at once', async ({ page, allow }) => {
  // The phone's own prompts are only played. After each the app reads again what it starts with.
  allow(/^A double tap on "(Turn on|Touch)/i, /twice in a second: (app_lock|Startup|AbTestData)$/);
  // The sign-in is written out step by step here, because the offer that follows it is to be
  // accepted.
  await page.goto('/');
  await press(page, 'Sign in');
  await enterCredentials(page, 'sam@quillhaven.test');
  await press(page, 'Sign in');
  await page.getByRole('button', { name: /^Turn on/ }).click();
  await press(page, 'Touch the sensor');
  // Android doesn't ask whether the app may send messages.
  if (page.system !== 'android') {
    await press(page, 'Enable notifications');
    await press(page, 'Allow');
  }
  // A prompt that came up at once would stand in the way of these last steps.
  await untilInTabs(page);
  await openSettings(page);
});

browserJourney('a browser that keeps no secrets lets a member in until the page is closed', async ({ page }) => {
  // An init script runs before the page's own scripts at each load, so the database fails after
  // the reload too. It has to be added before the page is opened.
  await page.addInitScript(() => {
    IDBFactory.prototype.open = () => {
      throw new Error('The disk is full');
    };
  });
  await page.goto('/');
  await signIn(page, 'sam@quillhaven.test');
  await untilInTabs(page);
  await page.reload();
  // Nothing of the session outlives the reload, so the start screen is back.
  await page.getByRole('button', { name: 'Sign up' }).waitFor();
});

journey('wrong passwords lock an account', async ({ page, allow }) => {
  allow(/status of (401|429)/, /failed to log in/);
  // The account is made for this journey alone, so the lock doesn't shut out a member that others
  // sign in with.
  await createAccount(page, 'leo@example.com');
  await page.goto('/');
  await press(page, 'Sign in');
  await page.getByRole('textbox', { name: 'Email address' }).fill('leo@example.com');
  // Tries Wrong1 to Wrong5 in turn. Each waits for its reply, so the server counts them one by
  // one.
  for (let attempt = 1; attempt <= 5; attempt += 1) await tryToSignIn(page, `Wrong${attempt}`);
  await page.getByText('Too many failed login attempts').waitFor();
  if (await tryToSignIn(page, PASSWORD)) throw new Error('The right password opens a locked account');
  await press(page, 'Back');
  await page.getByRole('button', { name: 'Sign up' }).waitFor();
});

journey('a member who has forgotten their password is sent an e-mail', async ({ page }) => {
  await page.goto('/');
  await press(page, 'Sign in');
  await press(page, 'Forgot password?');
  // The sign-in screen has a field of the same name, so the last one in the document is taken.
  const field = page.getByRole('textbox', { name: 'Email address' }).last();
  await field.fill('sam@quillhaven.test');
  await field.press('Enter');
  await page.getByText('Email sent').waitFor();
});

/** With the return key. A button lets no more than one press a second through. */
const tryToSignIn = async (page: Page, password: string) => {
  const field = page.getByRole('textbox', { name: 'Password' });
  await field.fill(password);
  // Listening starts before the key is pressed, or a quick reply would be missed. The result is
  // true for a status from 200 to 299.
  const reply = page.waitForResponse(/\/login$/);
  await field.press('Enter');
  return (await reply).ok();
};

browserJourney('a second tap never presses the screen that is moving in', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await page.goto('/');
  await press(page, 'Sign up');
  await press(page, 'Back');
  // Its role is gone as soon as the screen begins to leave.
  await page.locator('input').first().waitFor({ state: 'detached' });
  // It moves only when told: on a busy machine it could be over before anybody looks.
  const animations = await page.context().newCDPSession(page);
  await animations.send('Animation.enable');
  // At rate 0 the motion stands still, and the loop below sets its position by hand.
  await animations.send('Animation.setPlaybackRate', { playbackRate: 0 });

  // Looks for controls under a finger at each stage of the motion, all inside the page so that no
  // round trip costs a frame. A motion of 300 ms is looked at in 15 positions, from 0 to 280.
  const reachable = await page.getByRole('button', { name: 'Sign up' }).evaluate(async (button: HTMLElement) => {
    const found = new Set<string>();
    button.click();
    while (!document.querySelector('input')) await new Promise(requestAnimationFrame);
    const card = document.querySelector('input');
    // Several things may be animated at once. The one wanted moves an element that holds the new
    // screen's field.
    const motion = document.getAnimations().find(({ effect }) => (effect as KeyframeEffect).target?.contains(card));
    if (!motion) throw new Error('Nothing moves');
    const duration = Number(motion.effect?.getTiming().duration);
    for (let moment = 0; moment < duration; moment += 20) {
      motion.currentTime = moment;
      // Probes a column 40 pixels from the right edge. A window 800 high gives 40 points, from 10
      // to 790. What lies there counts if it or something around it can be pressed.
      for (let y = 10; y < innerHeight; y += 20) {
        const control = document.elementFromPoint(innerWidth - 40, y)?.closest('button, a, input, [role=button]');
        if (control) found.add(control.outerHTML);
      }
    }
    return [...found];
  });
  if (reachable.length) throw new Error(`A finger reaches ${reachable[0]}`);
  // Without this the screen would never arrive, and the wait below would run out.
  await animations.send('Animation.setPlaybackRate', { playbackRate: 1 });
  // There is something to reach once it stands still.
  await page.waitForFunction(() =>
    [...document.querySelectorAll('input')].some((input) => {
      const { top, height } = input.getBoundingClientRect();
      return document.elementFromPoint(innerWidth - 40, top + height / 2) === input;
    }),
  );
});

browserJourney('a second tap never presses the screen that takes the place of the last one', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'sam@quillhaven.test', { isFirst: false });
  await untilTitled(page, 'Never miss an update');
  const pressed = await page.getByRole('button', { name: 'Maybe later' }).evaluate(async (button: HTMLElement) => {
    button.click();
    // Checks once per frame, so the look at the bottom edge comes as soon as the tabs exist, when
    // a second tap would land.
    while (!document.querySelector('[role=tab]')) await new Promise(requestAnimationFrame);
    return document.elementFromPoint(innerWidth / 2, innerHeight - 20)?.closest('[role=tab]')?.textContent;
  });
  if (pressed) throw new Error(`A finger reaches the tab ${pressed}`);
  // It does a moment later.
  await page.waitForFunction(() => document.elementFromPoint(innerWidth / 2, innerHeight - 20)?.closest('[role=tab]'));
  await openSettings(page);
});

browserJourney('a page that is loaded anew while screens close stays in the app', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Sign up' }).waitFor();
  // The browser has gone back already, and the app hasn't heard of it.
  await page.evaluate(() => history.replaceState({ stepsBack: 1 }, ''));
  await page.reload();
  await press(page, 'Sign up');
  // The new screen has to be there before going back, or the step could lead out of the app.
  await page.getByRole('textbox', { name: 'Password' }).waitFor();
  await page.goBack();
  await press(page, 'Sign up');
});
