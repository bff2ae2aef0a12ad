import { useEffect, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * Has a phone's screen reader say what has come onto the page, and each text that takes its place; "" says nothing. A
 * browser's does so by the roles "alert" and "status", which phones know but don't read out.
 */
export const useAnnouncement = (text: string): void => {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
};

/** The same for what has been on the page from the start: only a text that takes its place is said. */
export const useAnnouncedChange = (text: string): void => {
  const known = useRef(text);
  useEffect(() => {
    if (text !== known.current) AccessibilityInfo.announceForAccessibility(text);
    known.current = text;
  }, [text]);
};
