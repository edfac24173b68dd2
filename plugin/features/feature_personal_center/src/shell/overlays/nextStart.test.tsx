import { draw } from '@norvane/devhost/testing/draw';
import { flushSync } from 'react-dom';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { say } from '../strings/localizationStrings';
import { AlertView } from './AlertView';
import { alertView } from './alertStore';
import { ProfileToast } from './ProfileToast';
import { showToast } from './showToast';
import { TestModeLanguageMenu } from './TestModeLanguageMenu';
import { testModeMenu } from './testModeMenu';

const overlays = (
  <>
    <AlertView />
    <ProfileToast />
    <TestModeLanguageMenu />
  </>
);

function speak(): void {
  alertView.alert(say(() => 'Question'));
  showToast(say(() => 'Message'));
  testModeMenu.show();
}

/** What screen readers were told stays in the page. */
const shown = () =>
  ['Question', 'Message', '确定'].filter(text =>
    page
      .getByText(text, { exact: true })
      .elements()
      .some(element => !element.matches('[aria-live]')),
  );

test('what was open when the phone app closed the plug-in, or came after that, is gone at the next start', () => {
  const { redraw } = draw(overlays);
  flushSync(speak);
  expect(shown()).toHaveLength(3);
  redraw(null);
  speak();
  redraw(overlays);
  expect(shown()).toEqual([]);
  flushSync(speak);
  expect(shown()).toHaveLength(3);
});
