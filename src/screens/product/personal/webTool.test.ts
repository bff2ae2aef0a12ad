/*
 * Runs the tool against a recording navigation and a mocked receiver, to check which addresses end
 * it and what is handed over on the way out.
 */
import { settings } from '@/config/settings';
import { testNavigation } from '../../../../scripts/testNavigation';
import { WebTool } from './webTool';

const openTool = () => {
  const { navigation, went } = testNavigation();
  const setServerImage = jest.fn();
  const tool = new WebTool({ productTitle: 'poster', productId: 'P1', setServerImage }, navigation);
  return { tool, went, setServerImage };
};

test('only an address with a finished picture ends the tool, and only once', () => {
  settings.designStorage = 'https://*.storage.example.com';
  const { tool, went, setServerImage } = openTool();
  expect(tool.address).toMatch(/\/poster\?pid=P1$/);
  // Each lacks a part: no query at all, the word only in the path, an empty bucket, no prv.
  for (const page of ['/help', '/bucket', '/done?bucket=&prv=7', '/done?bucket=b'])
    expect(tool.mayLoad(`https://tool.example.com${page}`)).toBe(true);
  expect([went, setServerImage.mock.calls]).toEqual([[], []]);

  // The second round meets a tool that has ended: still refused, but without another handover or
  // step back.
  for (let time = 0; time < 2; time += 1)
    expect(tool.mayLoad('https://tool.example.com/done?bucket=posters&prv=7a')).toBe(false);
  expect(setServerImage.mock.calls).toEqual([['https://posters.storage.example.com/pz/7a', '7a']]);
  expect(went).toEqual([['goBack']]);
});

test('going back asks first, and hands nothing over', () => {
  const { tool, went, setServerImage } = openTool();
  tool.back();
  // Back has only raised the question so far; discarding is what leaves.
  expect([went, tool.store.getState().isDialogVisible]).toEqual([[], true]);
  tool.discard();
  expect([went, setServerImage.mock.calls]).toEqual([[['goBack']], []]);
});
