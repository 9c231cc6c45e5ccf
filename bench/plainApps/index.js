// A build holds only the one that it names.
if (process.env.EXPO_PUBLIC_PLAIN_APP === 'cardList') require('./cardList');
else require('./emptyApp');
