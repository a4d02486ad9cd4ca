/*
 * Describes two walks through sign-in, password reset and registration, one per authentication
 * flow, as data that `makeVisit` plays in order. Each visit's steps start where the previous visit
 * ended, so moving or removing one affects those after it. The form steps declared first are
 * shared by both tours, which differ in how they get from screen to screen.
 */
import { Screens } from '@/config/screens';
import { fill, link, menu, type Step, tap, tapId } from './steps';
import { type Tour, visit, webPage } from './visit';

/**
 * The identity page is in an iframe, which the `tap` helpers do not search, so the account is
 * clicked through a frame locator.
 */
const continueAsKim: Step = app =>
  app.frameLocator('iframe[src*="/identity/"]').getByText('kim@velk.example').click();

/**
 * The last tap opens the date picker, so `chooseDate` has to follow.
 */
const fillPersonalDetails: Step[] = [
  fill('FORM_FIRSTNAME', 'Ada'),
  fill('FORM_LASTNAME', 'Vale'),
  fill('FORM_PHONENUMBER', '2025550123'),
  fill('FORM_POSTALCODE', '99501'),
  tap(/^Date of Birth/),
];
/**
 * Playwright fills a date input only with the ISO form, year-month-day.
 */
const chooseDate: Step[] = [
  app => app.locator('input[type=date]').fill('1990-03-01'),
  tap('Select'),
];

/**
 * Each tour passes its own address, so the two do not register the same account.
 */
const submitAccount = (email: string): Step[] => [
  fill('FORM_EMAIL', email),
  fill('FORM_PASSWORD', 'Ada-1815'),
  fill('FORM_PASSWORDCONFIRM', 'Ada-1815'),
  tapId('SUBMIT_BUTTON'),
];
const consent: Step[] = [tap(/I accept/, 'switch'), tapId('CONSENT_SUBMIT_BUTTON')];
/**
 * The pattern accepts a button that starts with either word, so one list serves both flows.
 */
const resetPassword: Step[] = [fill('FORM_EMAIL', 'robin@velk.example'), tap(/^(Submit|Reset)/i)];

/**
 * Some screens come twice and are told apart by content: NEW_REGISTER first asks for the date of
 * birth, then for the password. `satisfies` checks the shape but keeps each screen's literal type,
 * from which index.ts works out what no tour visits.
 */
export const flowSignIn = {
  query: '?realm=vlk.sandbox',
  arrival: [
    visit(Screens.PROMO_POPUP, 'Eleven mornings on one ridge'),
    visit(
      Screens.AUTH_OPTIONS,
      'Continue with Velk Identity',
      tap(/^(Close|Dismiss)/i),
      menu('Login'),
    ),
    visit(Screens.NEW_LOGIN, /Forgot/i, tap(/with email/i)),
    visit(Screens.NEW_PASSWORD_RESET, /email/i, tap(/Forgot/i)),
    visit(Screens.NEW_PASSWORD_RESET_CONFIRM, 'Check your inbox', ...resetPassword),
    visit(Screens.NEW_REGISTER, 'Date of Birth', link('signup'), tapId('SIGN_UP_BUTTON')),
    visit(Screens.ACTION_SHEET, 'Date of Birth', ...fillPersonalDetails),
    visit(Screens.ACTION_SHEET, 'Alaska', ...chooseDate, tapId('FORM_ADMINISTRATIVELEVEL1')),
    visit(Screens.NEW_REGISTER, /Confirm password/i, tap('Alaska', 'radio'), tapId('NEXT_BUTTON')),
    visit(Screens.NEW_CONSENT_POPUP, 'I accept', ...submitAccount('ada.flow@velk.example')),
    visit(Screens.NEW_REGISTER_CONFIRM, 'Check your inbox', ...consent),
    visit(
      Screens.NEW_LOGIN_OPEN_ID,
      webPage('/identity/'),
      link('login'),
      tap('Continue with Velk Identity'),
    ),
    visit(Screens.NEW_ACCOUNT_LINKING, 'Sign in to link it', continueAsKim),
  ],
  round: [],
} satisfies Tour;

/**
 * The date and the region are chosen within a single REGISTER visit here, without a visit for the
 * sheet.
 */
export const legacySignIn = {
  query: '?realm=vlk.sandbox&lab.enableNewAuthflow=false&os=ios&build.E2E_ENABLED=true',
  arrival: [
    visit(Screens.PERFORMANCE_MONITOR_TOOLBAR, 'Snapshot'),
    visit(Screens.HOME, 'Odd things'),
    visit(Screens.LOGIN_OPTIONS, 'Velk Identity', link('login')),
    visit(Screens.LOGIN, /Forgot/i, tapId('LOGIN_OPTION_EMAIL')),
    visit(Screens.PASSWORD_RESET, /email/i, tapId('NAVIGATE_TO_FORGOT_PASSWORD_SCREEN')),
    visit(Screens.PASSWORD_RESET_CONFIRM, 'Check your inbox', ...resetPassword),
    visit(Screens.REGISTER, 'Date of Birth', tap('Login'), tapId('SIGN_UP_BUTTON')),
    visit(
      Screens.REGISTER,
      /Confirm password/i,
      ...fillPersonalDetails,
      ...chooseDate,
      tapId('FORM_ADMINISTRATIVELEVEL1'),
      tap('Alaska', 'radio'),
      tapId('NEXT_BUTTON'),
    ),
    visit(Screens.CONSENT_POPUP, 'I accept', ...submitAccount('ada.legacy@velk.example')),
    visit(Screens.REGISTER_CONFIRM, 'Check your inbox', ...consent),
    visit(Screens.LOGIN_OPEN_ID, webPage('/identity/'), link('login'), tap(/Velk Identity/i)),
    visit(Screens.ACCOUNT_LINK, /link/i, continueAsKim),
  ],
  round: [],
} satisfies Tour;
