// A browser scales whole pages, not texts.
