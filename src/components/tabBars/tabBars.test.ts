import { getFloatingBar } from './floatingBar';
import { getPillOffset, getTabWidth, getWhiteLabelOpacity } from './tabGeometry';

// An Android phone without a notch: its status bar takes 24.
jest.mock('@/platform/deviceFacts', () => ({
  deviceFacts: { windowWidth: 375, windowHeight: 812, statusBarHeight: 24, hasNotch: false, isTablet: false },
}));

describe('header tabs', () => {
  const two = { numberOfTabs: 2, tabBarWidth: 335, frameWidth: 375 };

  it('slides the pill from the first tab to the last, and no further', () => {
    expect(getTabWidth(two)).toBe(157.5);
    expect([-50, 0, 187.5, 375, 500].map((offset) => getPillOffset(offset, two))).toEqual([5, 5, 87.5, 170, 170]);

    const three = { ...two, numberOfTabs: 3 };
    expect(getPillOffset(750, three)).toBeCloseTo(335 - getTabWidth(three) - 7.5);
  });

  it('shows only dark labels halfway between two pages', () => {
    const whiteAt = (offset: number) => [0, 1].map((tab) => getWhiteLabelOpacity(offset, tab, 375));
    expect(whiteAt(0)).toEqual([1, 0]);
    expect(whiteAt(375 / 4)).toEqual([0.5, 0]);
    expect(whiteAt(375 / 2)).toEqual([0, 0]);
    expect(whiteAt(375)).toEqual([0, 1]);
  });
});

describe('floating tab bar', () => {
  const at = (scrolled: number) => getFloatingBar(scrolled, 74);

  it('moves with the content until it sticks, and stays during a pull', () => {
    expect([-40, 0, 30, 74, 400].map((scrolled) => at(scrolled).shift + 0)).toEqual([0, 0, -30, -74, -74]);
  });

  it('turns its pill into a backdrop over the last stretch, then casts its shadow', () => {
    expect(at(50)).toMatchObject({ pillScaleX: 1, pillScaleY: 1, shadowOpacity: 0 });
    expect(at(74)).toMatchObject({ pillScaleX: 1.3, pillScaleY: 2, pillShift: -13.25, pillOpacity: 1, shadowOpacity: 0 });
    expect(at(99).shadowOpacity).toBe(0.5);
    expect(at(200).shadowOpacity).toBe(1);
  });
});
