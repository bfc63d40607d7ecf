// A cold machine needs longer than the library's default second.
require("@testing-library/react-native").configure({ asyncUtilTimeout: 10000 });
