// Each step of a journey gives up by itself and is named then; a limit for the whole would only hide which one it was.
jest.setTimeout(180_000);
